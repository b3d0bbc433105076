#version 300 es
// The view all around from between the front seats, as a sphere unrolled: the windscreen in the middle.
precision highp float;
uniform vec2 size;
uniform vec3 hide, cloth, glow;   // colours of the seats, of what lies on them, and of the light along the trim
out vec4 pixel;

const vec3 eye = vec3(.02, 1.16, 0.);
const int TRIM = 0, SEAT = 1, SCREEN = 2, WHEEL = 3, METAL = 4, DIALS = 5, CARPET = 6, ROOF = 7, VENT = 8;

float smin(float a, float b, float k) { float h = max(k - abs(a - b), 0.) / k; return min(a, b) - h * h * k * .25; }
float smax(float a, float b, float k) { return -smin(-a, -b, k); }
float box(vec3 p, vec3 b, float r) { vec3 q = abs(p) - b + r; return length(max(q, 0.)) + min(max(q.x, max(q.y, q.z)), 0.) - r; }
mat2 turn(float a) { float c = cos(a), s = sin(a); return mat2(c, -s, s, c); }
float hash(vec2 p) { return fract(sin(dot(p, vec2(127.1, 311.7))) * 43758.5453); }
float noise(vec2 p) { vec2 i = floor(p), f = fract(p); f = f * f * (3. - 2. * f); return mix(mix(hash(i), hash(i + vec2(1, 0)), f.x), mix(hash(i + vec2(0, 1)), hash(i + vec2(1, 1)), f.x), f.y); }

void join(inout vec2 d, float e, int m) { if (e < d.x) d = vec2(e, m); }

float seat(vec3 p, float wide, float high) {
  vec3 b = p - vec3(-.14, .38, 0.); b.xy = turn(-.22) * b.xy;
  float wings = .035 * smoothstep(wide * .55, wide, abs(b.z));
  float back = box(b - vec3(wings, 0., 0.), vec3(.085, high, wide), .08);
  back += .006 * smoothstep(.012, 0., abs(fract(b.y / .11) - .5) * .11) * step(abs(b.z), wide * .6);
  vec3 c = p - vec3(.17, .02, 0.); c.xy = turn(.10) * c.xy;
  c.y -= .035 * smoothstep(wide * .55, wide, abs(c.z));
  float cushion = box(c, vec3(.28, .085, wide), .08);
  return smin(back, cushion, .05);
}

vec2 map(vec3 p) {
  // The cabin, seen from inside: its walls lean in, the windscreen slopes.
  float lean = max(p.y - .95, 0.) * .30;
  float walls = .76 - lean - abs(p.z) - .02 * smoothstep(.1, 0., abs(p.y - .78));
  float front = dot(vec2(1.62, .92) - p.xy, normalize(vec2(.52, .85)));
  float tail = dot(p.xy - vec2(-1.72, .95), normalize(vec2(.85, -.42)));
  float top = 1.50 - .05 * p.z * p.z - .04 * p.x * p.x - p.y;
  vec2 d = vec2(smin(smin(walls, top, .12), smin(front, tail, .08), .08), TRIM);
  join(d, p.y - .28, CARPET);
  // Instrument panel: a soft shelf with a recess under its edge.
  vec3 q = p - vec3(1.22, .80, 0.); q.x += .10 * p.z * p.z;
  float panel = box(q, vec3(.42, .15, .9), .09);
  panel = smax(panel, -box(q - vec3(-.43, -.03, 0.), vec3(.05, .022, 1.), .02), .03);
  join(d, smin(panel, box(p - vec3(1.02, .93, .38), vec3(.14, .06, .19), .05), .07), TRIM);
  join(d, box(p - vec3(.86, .965, .38), vec3(.02, .052, .155), .01), DIALS);
  vec3 s = p - vec3(.80, 1.0, -.02); s.xy = turn(-.16) * s.xy;
  join(d, box(s, vec3(.010, .088, .165), .008), SCREEN);
  for (int i = 0; i < 3; i++) {
    float z = i == 0 ? -.62 : i == 1 ? -.30 : .66;
    join(d, box(p - vec3(.795 - .05 * p.z * p.z, .855, z), vec3(.02, .022, .085), .01), VENT);
  }
  // Between the seats.
  float bridge = box(p - vec3(.42, .50, 0.), vec3(.52, .085, .115), .04);
  bridge = smin(bridge, box(p - vec3(-.10, .60, 0.), vec3(.17, .06, .10), .04), .05);
  join(d, bridge, TRIM);
  join(d, smin(length(p - vec3(.42, .665, .0)) - .028, box(p - vec3(.42, .62, 0.), vec3(.010, .05, .010), .006), .02), METAL);
  for (int i = 0; i < 2; i++) join(d, abs(length(p.xz - vec2(.19, i == 0 ? .045 : -.045)) - .036) - .003 + max(abs(p.y - .588) - .004, 0.), METAL);
  // Doors: a shelf for the arm, a handle.
  vec3 a = vec3(p.x, p.y, abs(p.z));
  join(d, box(a - vec3(.30, .70, .76), vec3(.42, .035, .07), .03), SEAT);
  join(d, box(a - vec3(-.95, .70, .76), vec3(.35, .035, .07), .03), SEAT);
  join(d, box(a - vec3(.60, .84, .735), vec3(.055, .010, .014), .008), METAL);
  // Steering wheel.
  vec3 w = p - vec3(.62, .93, .38); w.xy = turn(-.42) * w.xy;
  float r = length(w.yz);
  float ring = length(vec2(r - .178, w.x)) - .0145;
  float hub = box(w - vec3(.015, 0., 0.), vec3(.022, .052, .062), .02);
  float arms = box(vec3(w.x - .012, w.y + .012, abs(w.z) - .11), vec3(.008, .017, .065), .008);
  float arm = box(w - vec3(.012, -.11, 0.), vec3(.008, .065, .022), .008);
  join(d, smin(ring, hub, .01), WHEEL);
  join(d, min(arms, arm), METAL);
  join(d, length(vec2(length(w.yz), 0.)) - .03 + max(-w.x, 0.) * 2., WHEEL);
  // Seats.
  vec3 f = vec3(p.x + .22, p.y - .50, abs(p.z) - .40);
  join(d, seat(f, .225, .30), SEAT);
  vec3 h = f - vec3(-.245, .80, 0.);
  join(d, box(h, vec3(.045, .075, .12), .04), SEAT);
  join(d, length(vec2(abs(h.z) - .05, h.x)) - .007 + max(abs(h.y + .1) - .05, 0.), METAL);
  vec3 g = vec3(p.x + 1.10, p.y - .50, p.z);
  join(d, seat(g, .66, .28), SEAT);
  join(d, box(vec3(g.x + .235, g.y - .74, abs(g.z) - .40), vec3(.04, .065, .11), .035), SEAT);
  join(d, box(p - vec3(.70, 1.405, 0.), vec3(.014, .032, .115), .012), METAL);   // rear-view mirror
  return d;
}

vec3 normal(vec3 p) {
  vec2 e = vec2(.002, -.002);
  return normalize(e.xyy * map(p + e.xyy).x + e.yyx * map(p + e.yyx).x + e.yxy * map(p + e.yxy).x + e.xxx * map(p + e.xxx).x);
}

// Outside: a lake road on a clear evening.
vec3 outside(vec3 d) {
  float a = atan(d.z, d.x), y = d.y;
  vec3 c = mix(vec3(.98, .82, .66), vec3(.36, .56, .82), smoothstep(-.02, .55, y));
  c += vec3(.5, .32, .16) * exp(-6. * length(vec2(a + .55, (y - .06) * 2.5)));
  float cloud = noise(vec2(a * 3., y * 16.)) * .6 + noise(vec2(a * 7., y * 36.)) * .4;
  c = mix(c, vec3(1., .94, .89), smoothstep(.55, .85, cloud) * smoothstep(.02, .15, y) * smoothstep(.7, .35, y) * .55);
  float far = .055 + .07 * noise(vec2(a * 3.2 + 4., 1.)) + .016 * noise(vec2(a * 17., 3.));
  float near = .012 + .035 * noise(vec2(a * 5. + 9., 7.)) + .012 * noise(vec2(a * 60., 5.));
  c = mix(c, vec3(.43, .50, .62), smoothstep(.003, -.003, y - far));
  c = mix(c, vec3(.20, .29, .25), smoothstep(.002, -.002, y - near));
  if (y < 0.) {
    vec3 g = mix(vec3(.34, .40, .28), vec3(.27, .33, .21), noise(d.xz / -y * 2.));
    vec2 q = d.xz / -y * 1.1;
    float road = smoothstep(3.4, 3.3, abs(q.y + 1.2));
    g = mix(g, vec3(.25, .25, .27) + .02 * noise(q * 9.), road);
    g = mix(g, vec3(.85), road * smoothstep(.08, .05, abs(q.y + 1.2)) * step(.4, fract(q.x / 6.)));
    c = mix(c, g, smoothstep(0., -.012, y));
  }
  return c;
}

bool window_(vec3 p) {
  float z = abs(p.z);
  if (p.x > .52 && z < .66 - max(p.y - .95, 0.) * .35 && p.y > .93 && p.y < 1.40) return p.x > .72 || p.y < 1.3;       // windscreen
  if (p.x < -1.45 && p.y > 1.04 && p.y < 1.38 && z < .54) return true;
  if (p.y > 1.42 && z < .40 && p.x > -.95 && p.x < .30) return abs(p.x + .32) > .03;                                  // glass in the roof
  if (z < .50) return false;
  float low = .90 + .03 * smoothstep(0., -1.2, p.x), high = 1.385 - .04 * p.x * p.x;
  if (p.y < low || p.y > high) return false;
  return (p.x > -.28 && p.x < .98 - (p.y - .9) * 1.15) || (p.x < -.40 && p.x > -1.30 + (p.y - .9) * .35);
}

float open_(vec3 p, vec3 n) { float o = 0., s = 1.; for (int i = 1; i < 6; i++) { float h = .028 * float(i * i) * .6; o += (h - map(p + n * h).x) * s; s *= .6; } return clamp(1. - 1.5 * o, 0., 1.); }

vec3 film(vec3 c) { c = c * (2.51 * c + .03) / (c * (2.43 * c + .59) + .14); return pow(clamp(c, 0., 1.), vec3(1. / 2.2)); }

vec3 display(vec2 u) {                                                     // a map with the way on it, and a column of tiles
  vec3 c = vec3(.030, .045, .065);
  vec2 g = abs(fract(u * vec2(7., 4.) + vec2(u.y * .6, u.x * .4)) - .5);
  if (u.x > -.55) {
    c = mix(vec3(.05, .075, .10), vec3(.10, .14, .18), smoothstep(.46, .49, max(g.x, g.y)));
    float way = abs(u.y - .45 * sin(u.x * 2.6) * .8);
    c = mix(c, glow * 1.4 + .15, smoothstep(.075, .05, way));
    c = mix(c, vec3(1.), smoothstep(.10, .08, length((u - vec2(.1, .45 * sin(.26) * .8)) * vec2(1.9, 1.))));
  } else {
    vec2 t = vec2((u.x + .78) / .15, mod(u.y + 1., .5) / .25 - 1.);
    if (max(abs(t.x), abs(t.y)) < .68) c = mix(vec3(.12, .16, .20), glow, step(.5, u.y) * .7);
  }
  return c * 1.25;
}

void main() {
  vec2 uv = gl_FragCoord.xy / size;
  float a = (uv.x - .5) * 6.2831853, b = (uv.y - .5) * 3.14159265;
  vec3 d = vec3(cos(b) * cos(a), sin(b), cos(b) * sin(a)), p = eye;
  float t = .01;
  vec2 h = vec2(0.);
  for (int i = 0; i < 130; i++) { p = eye + d * t; h = map(p); if (h.x < .0012) break; t += h.x * .8; }
  vec3 n = normal(p), r = reflect(d, n);
  int m = int(h.y + .5);
  if (m == TRIM && window_(p) && (abs(n.z) > .5 || p.x > .5 || p.x < -1.4 || p.y > 1.42)) {
    pixel = vec4(film(outside(d) * .62), 1.);
    return;
  }
  float ao = open_(p, n), f = pow(clamp(1. + dot(n, d), 0., 1.), 5.);
  float day = .30 + .30 * max(n.y, 0.) + .35 * max(dot(n, normalize(vec3(.75, .55, -.3))), 0.) + .14 * abs(n.z) + .1 * smoothstep(.6, 1.3, p.y);
  day *= mix(.25, 1., ao) * mix(.42, 1., smoothstep(.3, 1., p.y));
  vec3 sky = mix(vec3(.06), outside(normalize(vec3(r.x, abs(r.y) * .5 + .05, r.z))), smoothstep(-.2, .5, r.y)) * ao;
  float grain = noise(p.xz * 420.) * noise(p.yz * 400.);
  vec3 c = vec3(.052, .054, .060) * (1. + .35 * grain);
  float gloss = .03;
  if (m == TRIM && p.y > 1.40 + .0 * p.x || (m == TRIM && n.y < -.6)) { c = vec3(.50, .48, .45); day = day * .8 + .16 * ao; gloss = 0.; }
  else if (m == TRIM && p.y > .92) { c = vec3(.17, .165, .16); }
  if (m == TRIM && p.x < 1. && p.y < .76 && p.y > .52 && abs(p.z) > .6) c = cloth;
  if (m == SEAT) {
    c = hide * (1. + .2 * grain); gloss = .05;
    vec3 s = vec3(p.x, p.y, abs(abs(p.z) - .40));
    if (p.x > -.9 && s.z < .13 || p.x < -.9 && s.z < .16) c = cloth * (.92 + .16 * step(.5, fract(p.y * 26. + p.x * 20.)));
    if (abs(s.z - (p.x > -.9 ? .132 : .162)) < .0022) c = vec3(.8, .75, .68);
  }
  if (m == CARPET) { c = vec3(.035) * (1. + grain); gloss = 0.; }
  if (m == WHEEL) { c = vec3(.035); gloss = .05; }
  if (m == VENT) { c = vec3(.02) + .10 * step(.6, fract(p.y * 90.)); gloss = .05; }
  vec3 light = c * day * 2.3 + sky * (gloss + .35 * f);
  if (m == METAL) light = vec3(.22) * day + sky * .5;
  if (m == SCREEN) { vec3 s = p - vec3(.80, 1., -.02); s.xy = turn(-.16) * s.xy; vec2 u = vec2(s.z / .165, s.y / .088); light = (n.x < -.5 && max(abs(u.x), abs(u.y)) < .94 ? display(u) : vec3(.01)) + sky * .05; }
  if (m == DIALS) {
    vec2 u = vec2((p.z - .38) / .155, (p.y - .965) / .052);
    light = vec3(.012, .016, .022);
    for (int i = 0; i < 2; i++) {
      vec2 q = vec2((u.x - (i == 0 ? -.55 : .55)) * 2.6, u.y);
      float l = length(q), w = atan(q.x, q.y);
      if (abs(l - .78) < .05 && abs(w) < 2.3) light = w < (i == 0 ? -.4 : .7) ? glow * 1.6 : vec3(.25);
      if (l < .30) light = vec3(.8) * step(.5, hash(floor(q * 9.) + float(i)));
    }
  }
  float line = min(abs(p.y - .775 - .0 * p.x) + step(p.x, .7) * 1., abs(p.y - .80) + step(abs(p.z), .68) + step(.9, p.x));
  if (m == TRIM) light += glow * (1.5 * smoothstep(.006, .003, line) + .14 * smoothstep(.09, 0., line));
  pixel = vec4(film(light), 1.);
}
