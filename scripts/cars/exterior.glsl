#version 300 es
// A car as a distance field: its side view is a picture of distances, its width follows from where along and how high.
precision highp float;
uniform sampler2D side;      // distance to the side view's outline, in metres
uniform vec4 frame;          // left, bottom, width and height of that picture in metres
uniform vec2 size;           // pixels
uniform vec3 eye, target;
uniform float zoom;
uniform vec2 shift;          // moves the car within the picture
uniform vec3 paint;
uniform float metallic;
uniform vec3 ground;         // colour of the room; negative: none, the picture is cut out
uniform vec4 body;           // length, width, height, clearance
uniform vec4 wheels;         // front and rear axle, radius, how many spokes
uniform vec4 belt;           // height of the windows' lower edge, its rise to the rear, first and last window
uniform vec4 doors;          // the seams along the side
uniform vec4 lamps;          // height and depth of the head lamps, their kind, kind of the grille
uniform vec4 rear;           // height and depth of the tail lamps, their kind, a pickup's bed begins here
uniform vec2 clad;           // height of the black sill, width of the arches' black edge
uniform float rails;
out vec4 pixel;

const int PAINT = 0, GLASS = 1, RUBBER = 2, RIM = 3, DARK = 4, LAMP = 5, TAIL = 6, CHROME = 7, PLATE = 8, HOLE = 9, DISC = 10, BAR = 11;

bool precise = false;   // light and shadow compare distances, which then must not jump

float smax(float a, float b, float k) { float h = max(k - abs(a - b), 0.) / k; return max(a, b) + h * h * k * .25; }
float smin(float a, float b, float k) { return -smax(-a, -b, k); }
float box(vec3 p, vec3 b, float r) { vec3 q = abs(p) - b + r; return length(max(q, 0.)) + min(max(q.x, max(q.y, q.z)), 0.) - r; }
float outline(vec2 p) {
  vec2 uv = (p - frame.xy) / frame.zw;
  vec2 inside = clamp(uv, .002, .998);
  return texture(side, inside).r + length((uv - inside) * frame.zw);
}
float beltAt(float x) { return belt.x - belt.y * x; }

float halfWidth(vec3 p) {
  float t = abs(p.x) / (body.x * .5), w = body.y * .5, b = beltAt(p.x);
  float plan = w * (1. - .05 * pow(t, 3.) - .07 * pow(t, 9.));
  float up = max(p.y - b, 0.);
  float lean = .05 * smoothstep(-.03, .07, p.y - b) + up * .36;       // shoulders, then the cabin leans in
  float tuck = .07 * smoothstep(.46, .12, p.y - body.w * .5);
  float crease = b - .13 + .02 * p.x;
  float scoop = .024 * exp(-pow((p.y - crease + .17) / .10, 2.)) * smoothstep(1.5, .8, abs(p.x));
  float edge = .012 * smoothstep(.07, 0., abs(p.y - crease)) * smoothstep(.98, .8, t);
  vec2 a = vec2(p.x - wheels.x, p.y - wheels.z), c = vec2(p.x - wheels.y, p.y - wheels.z);
  float near = min(length(a), length(c)) - wheels.z;
  float flare = .03 * smoothstep(.30, .05, near) * smoothstep(b, b - .2, p.y);
  return plan - lean - tuck - scoop + edge + flare;
}

vec3 bent(vec3 p) {                                                     // nose, screens and roof are curved across
  float c = p.z / (body.y * .5); c *= c;
  return vec3(p.x + sign(p.x) * c * (.10 + .12 * smoothstep(.7, 1., abs(p.x) / (body.x * .5))), p.y + c * .045, p.z);
}

float shell(vec3 p) {
  vec3 q = bent(p);
  float d = smax(outline(q.xy), (abs(p.z) - halfWidth(p)) * .92, .11);
  float r = wheels.z + .055;
  float arch = min(length(p.xy - vec2(wheels.x, wheels.z)), length(p.xy - vec2(wheels.y, wheels.z))) - r;
  d = smax(d, -max(arch, .5 - abs(p.z)), .015);
  if (rear.w < 0.) {                                                    // the open bed
    float front = rear.w - .06, back = -body.x * .5 + .09;
    vec3 m = vec3((front + back) * .5, beltAt(front) + .25, 0.);
    d = smax(d, -box(vec3(q.x, p.yz) - m, vec3((front - back) * .5, .68, body.y * .5 - .13), .05), .03);
  }
  return d;
}

float mirror(vec3 p) {
  vec3 m = vec3(belt.z - .16, beltAt(belt.z) + .09, body.y * .5 + .045);
  vec3 q = p - m; q.x += q.z * .25;
  return min(box(q, vec3(.055, .07, .105), .05), box(p - m + vec3(-.01, .06, .10), vec3(.03, .015, .09), .012));
}

vec2 wheel(vec3 p) {
  float front = abs(p.x - wheels.x) < abs(p.x - wheels.y) ? wheels.x : wheels.y;
  vec3 q = vec3(p.x - front, p.y - wheels.z, p.z - (body.y * .5 - .135));
  float r = length(q.xy), R = wheels.z, rim = R * .77, away = length(q) - R - .12;
  if (away > .2 && !precise) return vec2(away, RUBBER);                 // near enough a guess from afar
  vec2 t = vec2(r - (R + rim) * .5, q.z);
  vec2 e = abs(t) - vec2((R - rim) * .5, .105) + .03;
  float tyre = length(max(e, 0.)) + min(max(e.x, e.y), 0.) - .03;
  float groove = abs(abs(q.z) - .035) - .006;
  if (r > R - .012) tyre = max(tyre, -max(groove, R - .012 - r));
  float dish = .085 - .035 * smoothstep(rim, 0., r);                    // the rim's face is hollow
  float n = wheels.w, a = atan(q.y, q.x), s = 6.2831853 / n;
  a = abs(mod(a + s * .5, s) - s * .5);
  vec2 k = vec2(cos(a), sin(a)) * r;
  float two = abs(k.y - .035 - .02 * r / rim) - .016 - .008 * r / rim;  // double spokes
  float spokes = min(two, r - R * .2);
  float lip = abs(r - rim + .008) - .014;
  float flat_ = min(spokes, lip);
  float face = smax(smax(flat_, abs(q.z - dish + .02) - .022, .012), r - rim, .01);
  float disc = max(r - rim * .78, abs(q.z - .0) - .012);
  float drum = max(abs(r - rim) - .01, abs(q.z) - .1);
  vec2 res = vec2(tyre, RUBBER);
  if (face < res.x) res = vec2(face, RIM);
  if (disc < res.x) res = vec2(disc, DISC);
  if (drum < res.x) res = vec2(drum, DISC);
  return res;
}

vec2 map(vec3 p) {
  p.z = abs(p.z);
  vec2 d = vec2(shell(p), PAINT);
  vec2 w = wheel(p);
  if (w.x < d.x) d = w;
  float m = mirror(p);
  if (m < d.x) d = vec2(m, BAR);
  float floor_ = box(p - vec3(0., body.w + .16, 0.), vec3(body.x * .5 - .3, .12, .6), .03);
  if (floor_ < d.x) d = vec2(floor_, DARK);
  if (rails > 0.) {
    vec3 q = p - vec3(-.35, body.z - .035, body.y * .5 - .25); q.y += .055 * q.x * q.x;
    float r = box(q, vec3(.85, .016, .02), .014);
    if (r < d.x) d = vec2(r, DARK);
  }
  return d;
}

vec3 normal(vec3 p) {
  vec2 e = vec2(.0035, -.0035);
  return normalize(e.xyy * map(p + e.xyy).x + e.yyx * map(p + e.yyx).x + e.yxy * map(p + e.yxy).x + e.xxx * map(p + e.xxx).x);
}

// A studio: a long light above, strips at the sides, a bright floor.
vec3 studio(vec3 d) {
  vec3 c = mix(vec3(.30, .31, .33), vec3(.62, .65, .70), smoothstep(-.1, .9, d.y));
  if (d.y < 0.) c = mix(vec3(.42, .42, .43), vec3(.20, .20, .21), smoothstep(0., -.7, d.y));
  if (d.y > .02) {
    vec2 q = d.xz / d.y;
    float top = smoothstep(1.9, 1.4, abs(q.x)) * smoothstep(.75, .45, abs(q.y));
    c += top * 2.3;
  }
  float strip = smoothstep(.14, .2, d.y) * smoothstep(.46, .36, d.y) * smoothstep(.25, .6, abs(d.z));
  c += strip * 1.0;
  c *= 1. - .55 * smoothstep(.10, .0, abs(d.y - .03));                  // the dark line of the horizon
  return c;
}

float hollow(vec3 p, vec3 n) {
  precise = true;
  float o = 0., s = 1.;
  for (int i = 1; i < 6; i++) { float h = .035 * float(i * i) * .55; o += (h - map(p + n * h).x) * s; s *= .62; }
  precise = false;
  return clamp(1. - 1.5 * o, 0., 1.);
}

int surface(vec3 p, vec3 n) {
  vec3 q = bent(p);
  float z = abs(p.z), half_ = body.x * .5, b = beltAt(p.x), in_ = -outline(q.xy);
  float arch = min(length(p.xy - vec2(wheels.x, wheels.z)), length(p.xy - vec2(wheels.y, wheels.z))) - wheels.z - .055;
  if (arch < .004 && z > .45 ) return HOLE;
  if (rear.w < 0. && q.x < rear.w - .055 && q.x > -half_ + .085 && p.y > body.w + .1 && z < body.y * .5 - .125) return DARK;
  bool isSide = abs(n.z) > .62;
  // windows
  if (p.y > b + .035 && p.x < belt.z + .9 && p.x > belt.w - .6) {
    if (isSide) {
      bool within = p.x < belt.z + (b - p.y) * .2 && p.x > belt.w;
      if (within && in_ > .075 && p.y > b + .045) return abs(p.x - doors.y) < .035 ? BAR : GLASS;
      if (within && in_ > .062 && p.y > b + .032) return BAR;
    } else if (z < halfWidth(p) - .075 && abs(n.x) > .28 && p.y < body.z - .075 && p.y > b + .07) return GLASS;
  }
  if (arch < clad.y && isSide) return DARK;
  if (p.y < clad.x) return DARK;
  bool isFront = p.x > half_ - .62, isRear = p.x < -half_ + .55;
  if (isFront) {
    float lean = (z - .5) * .10;
    float y = p.y - lamps.x - lean;
    float depth = lamps.y * smoothstep(.36, .52, z);
    float reach = half_ - p.x;
    if (lamps.z > 1.5 && abs(y - .02) < .012 && n.x > .2) return CHROME;  // one line across
    if (z > .42 && abs(y) < depth * .5 * smoothstep(.62, .30, reach) && (n.x > .1 || reach < .5)) return LAMP;
    if (n.x > .35) {
      float g = p.y - lamps.x + .12;
      if (abs(p.z) < .24 && abs(p.y - body.w - .23) < .055) return PLATE;
      if (lamps.w < .5 && z < .5 + g * .4 && abs(g + .05) < .115) return mod(p.y, .04) < .010 ? CHROME : DARK;
      if (lamps.w > .5 && lamps.w < 1.5 && z < .44 - abs(g + .06) * .9 && abs(g + .06) < .15) return length(mod(p.zy + vec2(0., step(.5, mod(p.z / .045, 2.)) * .02), vec2(.045, .04)) - .02) < .010 ? CHROME : DARK;
      if (z < .62 + (p.y - body.w) * .5 && p.y < body.w + .17 && p.y > body.w + .035) return DARK;
      if (abs(z - .70) < .016 && abs(p.y - body.w - .24) < .055) return DARK;
    }
  }
  if (isRear) {
    float y = p.y - rear.x, reach = p.x + half_;
    bool tall = rear.z > .5 && rear.z < 1.5;
    if (rear.z > 1.5 && abs(y) < .018 && n.x < -.3) return TAIL;
    if (tall ? z > .60 && abs(y) < rear.y && reach < .34 : z > .38 && abs(y - (z - .5) * .05) < rear.y * .5 * smoothstep(.34, .5, z) && reach < .42) return TAIL;
    if (n.x < -.35) {
      if (z < .25 && abs(p.y - (rear.z > .5 && rear.z < 1.5 ? body.w + .42 : rear.x - .17)) < .058) return PLATE;
      if (p.y < body.w + .16 && z < .7) return DARK;
    }
  }
  // seams
  float seam = 1.;
  if (isSide && p.y > body.w + .12) {
    float bow = .05 * sin((p.y - .3) * 2.4);
    if (p.y < b + .04) {
      seam = min(abs(p.x - doors.x - bow * .4), min(abs(p.x - doors.y - bow * .2), abs(p.x - doors.z + (p.y < .62 ? (.62 - p.y) * .6 : 0.) * -1.)));
      if (doors.w > 0.) seam = min(seam, 1.);
    }
    if (p.x < doors.x && p.x > doors.z) seam = min(seam, abs(p.y - body.w - .15));
    for (int i = 0; i < 2; i++) {
      float hx = (i == 0 ? doors.y : doors.z) + .15;
      if (i == 1 && doors.z > doors.y - .3) break;
      vec2 h = abs(vec2(p.x - hx, p.y - b + .085)) - vec2(.085, .010);
      if (max(h.x, h.y) < 0.) return CHROME;
    }
  } else if (n.y > .5 && p.x > belt.z + .25) seam = abs(z - halfWidth(p) + .13);
  if (n.x < -.3 && isRear) seam = min(seam, abs(p.y - body.w - .30));
  return seam < .0042 ? HOLE : PAINT;
}

vec3 shade(vec3 p, vec3 d, float kind) {
  vec3 n = normal(p), r = reflect(d, n);
  int m = int(kind + .5);
  if (m == PAINT) m = surface(p, n);
  float ao = hollow(p, n), f = pow(clamp(1. + dot(n, d), 0., 1.), 5.);
  float day = .42 + .5 * n.y + .22 * max(dot(n, normalize(vec3(.5, .7, .6))), 0.) + .20 * max(dot(n, normalize(vec3(-.4, .5, -.8))), 0.);
  day = max(day, .16) * ao;
  vec3 sky = studio(r) * mix(.35, 1., ao);
  if (p.y < .9 && r.y < .15) sky *= mix(.55, 1., smoothstep(-.2, .15, r.y));
  if (m == PAINT) {
    vec3 base = paint * day * 1.05;
    vec3 flake = paint * sky * (.30 + .35 * metallic);
    return base * (1. - .45 * metallic) + flake + sky * (.05 + .75 * f);
  }
  if (m == GLASS) return vec3(.010, .013, .016) + sky * (.045 + .75 * f) * vec3(.92, .97, 1.);
  if (m == RUBBER) return vec3(.030) * (day + .3) + sky * (.018 + .1 * f);
  if (m == RIM) return (vec3(.50, .51, .53) * day * .7 + sky * .30) * mix(.5, 1., ao);
  if (m == DISC) return vec3(.10) * day + sky * .03;
  if (m == DARK) return vec3(.028, .029, .031) * (day + .35) + sky * (.022 + .2 * f);
  if (m == BAR) return vec3(.012) + sky * (.07 + .5 * f);
  if (m == CHROME) return vec3(.12) + sky * .62;
  if (m == PLATE) return vec3(.86, .87, .85) * (.35 + .65 * day);
  if (m == TAIL) {
    float line = smoothstep(.016, .006, abs(fract((p.y - rear.x) / .052 + .5) - .5) * .052);
    return vec3(.42, .012, .015) * (.5 + .6 * day) + vec3(.85, .06, .04) * line * .8 + sky * (.06 + .5 * f);
  }
  if (m == LAMP) {
    float y = p.y - lamps.x - (abs(p.z) - .5) * .10;
    float line = smoothstep(.010, .005, abs(y + lamps.y * (lamps.z < .5 ? .33 : -.30)));
    vec2 eye1 = vec2(abs(p.z) - .56, y), eye2 = vec2(abs(p.z) - .67, y - .008);
    float lens = smoothstep(.034, .028, min(length(eye1), length(eye2))), core = smoothstep(.02, 0., min(length(eye1), length(eye2)));
    return mix(vec3(.05, .055, .06), vec3(.34, .37, .42), lens) + core * .5 + vec3(1., 1.02, 1.05) * line * 1.2 + sky * (.10 + .5 * f);
  }
  return vec3(.006);
}

bool march(vec3 o, vec3 d, out vec3 p, out float kind) {
  vec3 b = vec3(body.x * .5 + .12, body.z * .5 + .06, body.y * .5 + .2), c = vec3(0., body.z * .5, 0.);
  vec3 i = 1. / d, a = (o - c) * i, k = abs(i) * b;
  vec3 t1 = -a - k, t2 = -a + k;
  float near = max(max(t1.x, t1.y), t1.z), far = min(min(t2.x, t2.y), t2.z);
  if (near > far || far < 0.) return false;
  float t = max(near, 0.);
  for (int s = 0; s < 170; s++) {
    p = o + d * t;
    vec2 h = map(p);
    if (h.x < .0012) { kind = h.y; return true; }
    t += h.x * .72;
    if (t > far) return false;
  }
  kind = map(p).y;
  return map(p).x < .01;
}

float shadow(vec3 p) {
  precise = true;
  float o = 0.;
  for (int i = 1; i < 9; i++) { float h = .055 * float(i); o += max(h * 1.25 - max(map(p + vec3(0., h, 0.)).x, 0.), 0.); }
  precise = false;
  return smoothstep(0., 1., o * .40);
}

vec3 film(vec3 c) { c *= 1.06; c = c * (2.51 * c + .03) / (c * (2.43 * c + .59) + .14); return pow(clamp(c, 0., 1.), vec3(1. / 2.2)); }

void main() {
  vec2 uv = (gl_FragCoord.xy * 2. - size) / size.y + shift;
  vec3 f = normalize(target - eye), r = normalize(cross(f, vec3(0., 1., 0.))), u = cross(r, f);
  vec3 d = normalize(f * zoom + r * uv.x + u * uv.y), p;
  float kind;
  if (march(eye, d, p, kind)) { pixel = vec4(film(shade(p, d, kind)), 1.); return; }
  float t = -eye.y / d.y, dark = 0.;
  vec3 g = eye + d * t;
  bool onFloor = d.y < 0.;
  if (onFloor && abs(g.x) < body.x * .5 + .9 && abs(g.z) < body.y * .5 + .9) dark = shadow(g);
  if (ground.x < 0.) { pixel = vec4(0., 0., 0., onFloor ? dark * .58 * smoothstep(1., .82, abs(gl_FragCoord.x * 2. / size.x - 1.)) : 0.); return; }
  // A room without corners.
  float far = onFloor ? smoothstep(3.5, 13., length(g.xz)) : 1.;
  vec3 wall = ground * (1.12 - .55 * smoothstep(.0, .55, d.y + .06)), floor_ = ground * (.82 + .45 * exp(-dot(g.xz, g.xz) * .05));
  vec3 c = mix(floor_, wall, far);
  if (onFloor && march(g + vec3(0., .002, 0.), reflect(d, vec3(0., 1., 0.)), p, kind))
    c = mix(c, shade(p, reflect(d, vec3(0., 1., 0.)), kind), .16 * exp(-p.y * 1.3));
  c *= 1. - dark * .80;
  pixel = vec4(film(c), 1.);
}
