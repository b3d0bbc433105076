/**
 * Draws the cars of the sample catalogue into sandbox/deals/carFinance/pictures.
 * npx tsx scripts/draw-cars.ts [name …]   (all of them without a name; "101" draws all of model 101)
 */
import { mkdir, readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { chromium, type Page } from 'playwright-core';
import { type Picture, pictures } from './cars/pictures';
import { type Shape, shapes } from './cars/shapes';
import { findChromium, PAGE_SETUP } from './chromium';

const folder = join(__dirname, '../sandbox/deals/carFinance/pictures');

/**
 * Turns #rrggbb into three numbers from 0 to 1, with a power of 2.2 to make them roughly linear
 * for the shader: '#ff8000' becomes 1, about 0.22 and 0. Short forms such as #fff don't work,
 * since the digits are read at fixed places.
 */
const hex = (color: string) => [1, 3, 5].map((at) => (Number.parseInt(color.slice(at, at + 2), 16) / 255) ** 2.2);

/** The outline as a closed smooth curve of many points. */
function smooth(points: Shape['outline']) {
  // A Catmull-Rom spline: it runs through the given points, and the neighbours on either side set
  // the slope. At both ends the missing neighbour is replaced by the end point itself.
  const curve: number[][] = [];
  for (let i = 0; i < points.length - 1; i++) {
    const [a, b, c, d] = [
      points[i - 1] ?? points[i],
      points[i],
      points[i + 1],
      points[i + 2] ?? points[i + 1],
    ] as number[][];
    // Steps of a twelfth from b towards c; a and d only bend the way.
    for (let t = 0; t < 1; t += 1 / 12)
      curve.push(
        [0, 1].map((k) => {
          // For p, q, r, s of 0, 1, 2, 3 and t = 0.5 the square and cubic terms vanish, and the
          // result is 0.5 * (2 + 1) = 1.5, halfway between q and r.
          const [p, q, r, s] = [a, b, c, d].map((one) => one?.[k] ?? 0) as [number, number, number, number];
          return (
            0.5 * (2 * q + (r - p) * t + (2 * p - 5 * q + 4 * r - s) * t * t + (3 * q - p - 3 * r + s) * t * t * t)
          );
        }),
      );
  }
  // Each stretch leaves out its own end, which the next one starts with, so the very last point
  // has to be added. The way back to the first point is closed in render, not here.
  return [...curve, points.at(-1) as number[]];
}

/**
 * All that one picture needs, as plain data: it is serialised on its way into the page, so
 * functions or class instances can't travel in it.
 */
type Task = {
  shader: string;
  width: number;
  height: number;
  quality: number;
  /** How many times finer it is drawn than kept, for smooth edges. */
  fine: number;
  /**
   * The length of each list, 1 to 4, decides whether it is set as a float, vec2, vec3 or vec4.
   */
  uniforms: Record<string, number[]>;
  outline?: number[][];
  /** What the picture of distances covers: left, bottom, width, height. */
  frame: number[];
};

/** Runs in the page: one picture by its uniforms, as a data address. */
async function render(task: Task) {
  // This function is sent to the page as source text, so it can use nothing from the module around
  // it. What should outlast one call hangs on the window: one canvas, and one program per shader
  // source, so that a shader is compiled for its first picture only.
  const kept = window as unknown as { canvas?: HTMLCanvasElement; programs?: Map<string, WebGLProgram> };
  kept.canvas ??= document.createElement('canvas');
  kept.programs ??= new Map();
  const { canvas, programs } = kept;
  canvas.width = task.width * task.fine;
  canvas.height = task.height * task.fine;
  const gl = canvas.getContext('webgl2', { premultipliedAlpha: false, preserveDrawingBuffer: true, antialias: false });
  if (!gl) throw new Error('No WebGL');
  gl.viewport(0, 0, canvas.width, canvas.height);
  const program = programs.get(task.shader) ?? gl.createProgram();
  const sources: [number, string][] = [
    [gl.VERTEX_SHADER, '#version 300 es\nin vec2 at;void main(){gl_Position=vec4(at,0.,1.);}'],
    [gl.FRAGMENT_SHADER, task.shader],
  ];
  // With a program already in the map the list is empty and nothing is compiled again.
  for (const [kind, source] of programs.has(task.shader) ? [] : sources) {
    const shader = gl.createShader(kind) as WebGLShader;
    gl.shaderSource(shader, source);
    gl.compileShader(shader);
    if (!gl.getShaderParameter(shader, gl.COMPILE_STATUS)) throw new Error(gl.getShaderInfoLog(shader) ?? '');
    gl.attachShader(program, shader);
  }
  if (!programs.has(task.shader)) gl.linkProgram(program);
  // Stored after compiling, so a shader that fails to compile throws first and leaves no entry
  // behind.
  programs.set(task.shader, program);
  // biome-ignore lint/correctness/useHookAtTopLevel: a call of WebGL
  gl.useProgram(program);
  gl.bindBuffer(gl.ARRAY_BUFFER, gl.createBuffer());
  // One triangle that reaches out to 3 covers the whole square from -1 to 1; what sticks out is
  // clipped.
  gl.bufferData(gl.ARRAY_BUFFER, new Float32Array([-1, -1, 3, -1, -1, 3]), gl.STATIC_DRAW);
  // The vertex shader has a single attribute, so it sits at location 0.
  gl.enableVertexAttribArray(0);
  gl.vertexAttribPointer(0, 2, gl.FLOAT, false, 0, 0);
  // Picks the setter by the number of values and calls it with gl as its receiver, which it lost
  // when it was taken out of the object. A name that the shader doesn't use gives a null location,
  // which WebGL ignores; so a misspelt uniform raises no error.
  const set = (name: string, value: number[]) => {
    const place = gl.getUniformLocation(program, name);
    const call = [gl.uniform1fv, gl.uniform2fv, gl.uniform3fv, gl.uniform4fv][value.length - 1];
    call?.call(gl, place, value);
  };
  for (const [name, value] of Object.entries(task.uniforms)) set(name, value);
  set('size', [canvas.width, canvas.height]);

  if (task.outline) {
    const [left = 0, bottom = 0, across = 1, up = 1] = task.frame;
    // With the frame from taskOf the cells are square: 6 / 640 and 2.8125 / 300 are both 0.009375.
    // Change one side of the frame or grid and the other should follow.
    const [w, h] = [640, 300];
    const points = task.outline;
    const field = new Float32Array(w * h);
    for (let row = 0; row < h; row++)
      for (let column = 0; column < w; column++) {
        // Measured at the middle of the cell: column 0 of a frame from -3 with width 6 lies at
        // -2.9953125.
        const x = left + ((column + 0.5) / w) * across;
        const y = bottom + ((row + 0.5) / h) * up;
        let near = 1e9;
        let isInside = false;
        // j trails one behind i and starts at the last point, so the first edge is the one that
        // closes the outline.
        for (let i = 0, j = points.length - 1; i < points.length; j = i++) {
          const [ax = 0, ay = 0] = points[i] as number[];
          const [bx = 0, by = 0] = points[j] as number[];
          const [ex, ey, px, py] = [bx - ax, by - ay, x - ax, y - ay];
          // How far along the edge the nearest point lies, held between its two ends. Two equal
          // points make an edge of length zero; the || 1 then avoids 0 / 0, which would spoil near
          // with NaN.
          const t = Math.min(1, Math.max(0, (px * ex + py * ey) / (ex * ex + ey * ey || 1)));
          near = Math.min(near, (px - ex * t) ** 2 + (py - ey * t) ** 2);
          // Even-odd rule: a ray to the right changes sides at each edge it crosses. The first
          // condition also rules out level edges, so by - ay is never zero in the division.
          if (ay > y !== by > y && x < ((bx - ax) * (y - ay)) / (by - ay) + ax) isInside = !isInside;
        }
        // Negative inside, positive outside. The loop compares squares, so one root per cell is
        // enough.
        field[row * w + column] = Math.sqrt(near) * (isInside ? -1 : 1);
      }
    // Float textures may be filtered linearly only once this extension is enabled.
    gl.getExtension('OES_texture_float_linear');
    gl.bindTexture(gl.TEXTURE_2D, gl.createTexture());
    gl.texImage2D(gl.TEXTURE_2D, 0, gl.R32F, w, h, 0, gl.RED, gl.FLOAT, field);
    for (const [name, value] of [
      [gl.TEXTURE_MIN_FILTER, gl.LINEAR],
      [gl.TEXTURE_MAG_FILTER, gl.LINEAR],
      [gl.TEXTURE_WRAP_S, gl.CLAMP_TO_EDGE],
      [gl.TEXTURE_WRAP_T, gl.CLAMP_TO_EDGE],
    ] as const)
      gl.texParameteri(gl.TEXTURE_2D, name, value);
    set('frame', task.frame);
  }
  gl.drawArrays(gl.TRIANGLES, 0, 3);
  const small = document.createElement('canvas');
  small.width = task.width;
  small.height = task.height;
  const pen = small.getContext('2d') as CanvasRenderingContext2D;
  pen.imageSmoothingQuality = 'high';
  // Shrinking the finer drawing to the kept size is what smooths the edges.
  pen.drawImage(canvas, 0, 0, task.width, task.height);
  // A soft shadow in fewer steps makes half the file.
  const pixels = pen.getImageData(0, 0, task.width, task.height);
  // Every fourth byte is an alpha. Faint ones snap to multiples of 4 and stronger ones to
  // multiples of 10: 30 becomes 32, 103 becomes 100. Above 246 a pixel turns fully opaque.
  for (let at = 3; at < pixels.data.length; at += 4) {
    const alpha = pixels.data[at] ?? 0;
    const step = alpha < 60 ? 4 : 10;
    pixels.data[at] = alpha > 246 ? 255 : Math.round(alpha / step) * step;
  }
  pen.putImageData(pixels, 0, 0);
  return small.toDataURL('image/webp', task.quality).split(',')[1] ?? '';
}

function taskOf(picture: Picture, shaders: Record<string, string>): Task {
  const { width, height, quality = 0.8 } = picture;
  const fine = picture.interior || picture.name.includes('-360-') ? 1.5 : 2;
  // An interior brings its own uniforms. Without an outline render skips the field of distances,
  // so the empty frame is never read.
  if (picture.interior)
    return { shader: shaders.interior ?? '', width, height, quality, fine, uniforms: picture.interior, frame: [] };
  const shape = shapes[picture.model ?? 0] as Shape;
  // Whatever else a shape holds is passed on as a uniform under its own name. A new field there
  // must therefore be a list of 1 to 4 numbers, or be taken out here as rails is.
  const { outline, rails = false, ...measures } = shape;
  const [turn, rise, distance] = picture.view as [number, number, number];
  // The view gives degrees. Turn goes round the upright y axis and rise lifts the eye: 0 and 0 put
  // it straight along x from the target, a turn of 90 along z.
  const [a, b] = [(turn * Math.PI) / 180, (rise * Math.PI) / 180];
  // Unless told otherwise the eye looks at 0.44 of the body's third measure: 1.5 gives a height of
  // 0.66.
  const target = picture.target ?? [0, (shape.body[2] ?? 1.5) * 0.44, 0];
  const eye = [Math.cos(a) * Math.cos(b), Math.sin(b), Math.sin(a) * Math.cos(b)].map(
    (one, i) => one * distance + (target[i] ?? 0),
  );
  return {
    shader: shaders.exterior ?? '',
    width,
    height,
    quality,
    fine,
    outline: smooth(outline),
    frame: [-3, -0.3, 6, 2.8125],
    uniforms: {
      ...measures,
      rails: [rails ? 1 : 0],
      eye,
      target,
      zoom: [picture.zoom ?? 3.4],
      shift: picture.shift ?? [0, 0],
      paint: hex(picture.color ?? '#888888'),
      metallic: [picture.metallic ?? 0.7],
      ground: picture.room ? hex(picture.room) : [-1, -1, -1],
    },
  };
}

async function main() {
  const asked = process.argv.slice(2);
  // Parts of names are enough, and one argument may pick many pictures.
  const wanted = pictures.filter(({ name }) => !asked.length || asked.some((one) => name.includes(one)));
  const read = (name: string) => readFile(join(__dirname, 'cars', `${name}.glsl`), 'utf8');
  // Only the interior shader may be absent; a failure to read the exterior one ends the run.
  const shaders = { exterior: await read('exterior'), interior: await read('interior').catch(() => '') };
  const browser = await chromium.launch({
    executablePath: findChromium(),
    args: ['--use-angle=swiftshader', '--enable-unsafe-swiftshader', '--ignore-gpu-blocklist'],
  });
  const page: Page = await browser.newPage();
  // Has to come before goto, because init scripts run when a page is loaded.
  await page.addInitScript(PAGE_SETUP);
  await page.goto('about:blank');
  await mkdir(folder, { recursive: true });
  for (const picture of wanted) {
    const data = await page.evaluate(render, taskOf(picture, shaders));
    await writeFile(
      join(picture.folder ? join(__dirname, '..', picture.folder) : folder, `${picture.name}.webp`),
      Buffer.from(data, 'base64'),
    );
  }
  await browser.close();
}

void main();
