/*
 * Answers the catalogue's requests for brands, models, variants, pictures, technical data and used
 * cars. The nested brands are flattened once, when the module loads, first into pairs of brand and
 * model and then into variants, which the search and the price range read. Pictures and technical
 * data are worked out for each request from the pair that the car id finds. The addresses of the
 * pictures follow from model ids and positions in lists, so the order of the data matters.
 */
import { isAmong } from '../products';
import { type Endpoint, type Fields, pageOf, text } from '../service';
import { brands, colours, FRAMES, type Model, UNNAMED_FIRST, usedCars } from './data';

const MEDIA = '/brisko/car-media';

const cars = brands.flatMap((brand) => brand.models.map((model) => ({ brand, model })));
type Car = (typeof cars)[number];

const fileOf = ({ id }: Model, name: string) => `${MEDIA}/${id}-${name}.webp`;
/**
 * The picture of the first colour stands for the model; without colours there is none.
 */
const pictureOf = (model: Model) => (model.colours.length ? fileOf(model, 'head-0') : undefined);
const logoOf = ({ id }: { id: number }) => `${MEDIA}/logo-${id}.svg`;

/**
 * A variant's id is the model's id times ten plus its position from 1, so the third variant of 101
 * is 1013. An eleventh would get 1021, the first id of model 102. The numeric engine stays beside
 * its text form, because the search compares numbers.
 */
const variantsOf = ({ brand, model }: Car) =>
  model.variants.map(({ name, price, engine, transmission, isDefault = false }, index) => ({
    id: model.id * 10 + index + 1,
    name,
    price,
    carId: model.id,
    carName: model.name,
    completeName: `${brand.name} ${model.name} ${name}`,
    manufacturerId: brand.id,
    manufacturerName: brand.name,
    manufacturerLogoUrl: logoOf(brand),
    fuelType: model.fuel,
    transmissionType: transmission === 'manual' ? 'Manual' : 'Automatic',
    engineDisplacement: engine ? `${engine} cc` : 'Electric',
    seatingCapacity: String(model.seats),
    colourVariants: model.colours.map((one) => colours[one].name).join(', '),
    isDefault: isDefault ? 1 : 0,
    carImageUrl: pictureOf(model),
    minTenure: 1,
    maxTenure: model.fuel === 'Electric' ? 5 : 7,
    engine,
  }));

/** Every variant of every new car. */
export const variants = cars.flatMap(variantsOf);
/**
 * Takes the numeric engine out again before a variant is sent; engineDisplacement carries it as
 * text.
 */
const recordOf = ({ engine: _, ...variant }: (typeof variants)[number]) => variant;

/**
 * The comparison is strict: the number 101 finds a car, the text "101" does not.
 */
const find = ({ carId }: Fields) => cars.find(({ model }) => model.id === carId);

/**
 * Builds the addresses by kind of picture, and a kind that the model lacks is left out altogether.
 * Model 101 gets four under HEAD, one PANORAMA, 36 frames and 12 under GALLERY.
 */
function richContent({ model }: Car) {
  const { id, hasFrames, gallery, interior, colours: painted } = model;
  if (!painted.length) return {};
  const files = (kind: string, count: number) =>
    Array.from({ length: count }, (_, index) => ({ pathUrl: fileOf(model, `${kind}-${index}`), meta: {} }));
  // The index of a colour is also the number in its file name. The interior is compared with
  // undefined because 0, the dark one, is a value that counts.
  return {
    HEAD: painted.map((one, index) => ({
      pathUrl: fileOf(model, `head-${index}`),
      meta: id === UNNAMED_FIRST && index === 0 ? {} : { color: colours[one] },
    })),
    ...(interior !== undefined && { PANORAMA: [{ pathUrl: `${MEDIA}/cabin-${interior}.webp`, meta: {} }] }),
    ...(hasFrames && { '360': files('360', FRAMES) }),
    ...(gallery && { GALLERY: files('gallery', gallery) }),
  };
}

/**
 * Length, width and height, then the room in the boot, or the payload for a pickup. The type
 * demands a row for each kind of body.
 */
const sizes: Record<Model['body'], string[]> = {
  Hatchback: ['4,060 mm', '1,760 mm', '1,470 mm', '310 l'],
  Sedan: ['4,680 mm', '1,820 mm', '1,440 mm', '470 l'],
  SUV: ['4,420 mm', '1,880 mm', '1,680 mm', '540 l'],
  Pickup: ['5,280 mm', '1,900 mm', '1,780 mm', '1,050 kg'],
  Crossover: ['4,060 mm', '1,760 mm', '1,500 mm', '380 l'],
};

function specs({ model }: Car, carVariantId: unknown) {
  // An unknown variant id gives -1, which becomes 0, so the first variant's data is shown instead.
  const index = Math.max(
    model.variants.findIndex((_, at) => model.id * 10 + at + 1 === carVariantId),
    0,
  );
  const { engine = 0, transmission, price = 0 } = model.variants[index] ?? {};
  // Counts on through all the groups, so the order of the calls below decides the ids: MAJOR takes
  // 1 and 2, and COLORS starts at 3.
  let id = 0;
  const rows = (values: Record<string, string | boolean | undefined>) =>
    Object.entries(values).map(([name, value]) => {
      id += 1;
      return { id, name, value: typeof value === 'boolean' ? (value ? 'YES' : '-') : value };
    });
  const [length, width, height, room] = sizes[model.body];
  const isElectric = model.fuel === 'Electric';
  // For the Lume 1.2 Comfort, 1197 cc gives 92 hp and 5.7 l/100 km. Its price of 3,000,000 is not
  // above the limit for six airbags, so it has two, but it does have the rear camera.
  return {
    MAJOR: rows({ Engine: String(engine), Seats: String(model.seats) }),
    COLORS: rows(Object.fromEntries(model.colours.map((one) => [colours[one].name, colours[one].value]))),
    'Engine and Drive': rows({
      Fuel: model.fuel,
      Transmission: transmission === 'manual' ? 'Manual, 5 gears' : isElectric ? 'Single speed' : 'Automatic, 7 gears',
      Power: `${isElectric ? 136 : Math.round(engine / 13)} hp`,
      [isElectric ? 'Range' : 'Consumption']: isElectric ? '420 km' : `${(4 + engine / 700).toFixed(1)} l/100 km`,
    }),
    Dimensions: rows({
      Length: length,
      Width: width,
      Height: height,
      [model.body === 'Pickup' ? 'Payload' : 'Boot']: room,
    }),
    Safety: rows({
      'Anti-lock brakes': true,
      Airbags: price > 3_000_000 ? '6' : '2',
      'Lane assistant': price > 5_000_000,
      'Rear camera': price > 2_800_000,
    }),
    Comfort: rows({
      'Air conditioning': price > 1_100_000,
      'Touch screen': price > 2_900_000 ? '10.2 inches' : false,
      'Panoramic roof': price > 7_000_000,
      'Heated seats': price > 5_000_000,
    }),
  };
}

/**
 * Every word of the query must occur somewhere, in whatever order: "sella orvane" finds Orvane
 * Sella. An empty query splits into one empty word, which every name contains.
 */
const includes = (whole: string, part: unknown) =>
  text(part)
    .toLowerCase()
    .split(/\s+/)
    .every((word) => whole.toLowerCase().includes(word));
/**
 * Both limits are included, and one that is missing or 0 does not restrict anything.
 */
const isWithin = (value: number, least: unknown, most: unknown) =>
  (!least || value >= Number(least)) && (!most || value <= Number(most));

function search(body: Fields) {
  const filters = (body.filters ?? {}) as Fields;
  const found = variants.filter(
    (one) =>
      isAmong(filters.ids, one.id) &&
      isAmong(filters.carIds, one.carId) &&
      isWithin(one.price, filters.gtePrice, filters.ltePrice) &&
      // An electric car has no engine that could be too small.
      (!one.engine || isWithin(one.engine, filters.gteEngineDisplacement, filters.lteEngineDisplacement)) &&
      (!filters.transmissionType ||
        one.transmissionType.toLowerCase() === text(filters.transmissionType).toLowerCase()) &&
      includes(one.completeName, filters.queryCompleteName),
  );
  // The total counts all matches, not just those on the page.
  return { total: found.length, records: pageOf(found, body).map(recordOf), sortableFields: ['price', 'completeName'] };
}

const prices = variants.map((one) => one.price);

/** New cars with their pictures and data, and the names of used ones. */
export const catalogueEndpoints: Endpoint[] = [
  {
    name: 'cars/brands',
    path: 'sdk-api/v1/manufacturer',
    answer: () => brands.map((brand) => ({ id: brand.id, name: brand.name, logoUrl: logoOf(brand) })),
  },
  {
    name: 'cars/models',
    path: 'sdk-api/v1/manufacturer/car',
    // An unknown brand gives an empty list rather than an error.
    answer: ({ body }) =>
      brands
        .find(({ id }) => id === body.manufacturerId)
        ?.models.map((model) => ({
          id: model.id,
          name: model.name,
          imageUrl: model.colours.length ? `${MEDIA}/${model.id}-portrait.webp` : undefined,
        })) ?? [],
  },
  {
    name: 'cars/variants',
    path: 'sdk-api/v1/manufacturer/car/variant',
    answer: ({ body }) => variants.filter((one) => one.carId === body.carId).map(recordOf),
  },
  {
    name: 'cars/richContent',
    path: 'sdk-api/v1/manufacturer/car/rich-content',
    answer: ({ body }) => {
      const car = find(body);
      return car ? richContent(car) : {};
    },
  },
  {
    name: 'cars/specs',
    path: 'sdk-api/v1/manufacturer/car/spec',
    answer: ({ body }) => {
      const car = find(body);
      return car ? specs(car, body.carVariantId) : {};
    },
  },
  { name: 'cars/search', path: 'sdk-api/v1/manufacturer/car/variant/search', answer: ({ body }) => search(body) },
  {
    name: 'cars/filters',
    path: 'sdk-api/v1/manufacturer/car/variant/filters',
    // The lowest price comes from the data, while the other limits are fixed. They have to enclose
    // the data, whose dearest variant costs 9,990,000 and whose engines run from 658 to 2755.
    answer: () => ({
      carPrice: { min: Math.min(...prices), max: 10_000_000 },
      engineDisplacement: { min: 600, max: 3000 },
      transmissionTypes: ['automatic', 'manual'],
    }),
  },
  {
    name: 'cars/used',
    path: 'sdk-api/v1/used/manufacturer/car',
    // The whole list of matches is sent, without paging.
    answer: ({ body }) =>
      usedCars.filter((one) => includes(one.completeName, (body.filters as Fields)?.queryCompleteName)),
  },
];
