/** The name under which the services expect each readable key of a body. */
export const BodyKeyMap = {
  id: 'nkasdkh',
  entityId: 'kisu87',
  categoryId: 'j87asn',
  sourceEntityId: 'ouask2',
  branchId: 'okalh',
  limit: 'mnakls',
  offset: 'opmsta',
  lat: 'js6nwf',
  long: 'pan3ba',
  city: 'fksyd',
  country: 'n4ja3s',
  sortType: 'makthya',
  sortBy: 'sortBy',
  sortOrder: '9msh',
  query: 'lkasx7',
  entity: 'matsw',
  entityName: 'matsw',
  category: 'angaks',
  ids: 'oskeq',
  targetEntity: 'cotuia',
  sourceEntity: 'njsue',
  targetBranch: 'ia3uas',
  card: 'nai3asnu',
  associatedDeals: 'mghes',
  language: 'mstoaw',
  pageNumber: 'hjaksuia',
  atlId: 'kaiwnua',
  atlIds: 'kaiwnuas',
  openNow: 'ju8an3g',
  selfDeal: 'sindfks',
  gossipId: 'cosdg1ns',
  associationId: 'ksldasn',
  discountFlag: 'kokrmd',
  discountFlagValue: 'kslmej',
  availability: 'klaosw',
  targetBranchId: 'yudwq',
  targetEntityId: 'hgoeni',
  amenityIds: '7WdpTO',
  amenityFilter: 'klaosw',
  identifier: 'nkasdkh',
  ignoreVisibility: '3aqwved',
  carVendorId: '32sff4',
  carModelId: '34rsfs',
  entityCalculatorId: '5sefsf',
  calculatorId: '5fskla',
  minPrice: 'dagfhs',
  maxPrice: 'fghdca',
  minMonthlyPayment: 'hsijwk',
  maxMonthlyPayment: 'ufpois',
  downPaymentPercent: 'pelais',
  tenure: 'yrueqw',
  criteria: 'qzcwsv',
  platform: 'asdm',
  screen: 'klxus',
  name: 'ncjsm',
  userId: 'hhn3jvk',
  campaignId: 'ugjkxen',
  voucherCode: 'rfb4wbc',
  metaData: 'smgjeof',
  subject: 'easfas',
  from: 'asfdsd',
  message: 'mskdfs',
  to: 'wdfrsv',
  medium: 'movsdv',
  cc: 'wevoad',
  versionId: 'welfgd',
  sdkLevel: 'kjdemxj',
  redeemableEntities: 'nfhdje',
} as const;

/** A default parameter that is left out here: only services that read plain keys know it. */
const PLAIN_ONLY = 'moduleAmenityIds';

/** The fields under the services' own names, with numbers as text. Of two keys with one such name the later wins. */
export function toWire<V>(fields: Record<string, V>): Record<string, V | string> {
  const wire: Record<string, V | string> = {};
  for (const [key, value] of Object.entries(fields)) {
    if (key === PLAIN_ONLY) continue;
    if (!Object.hasOwn(BodyKeyMap, key)) throw new TypeError(`UNKNOWN KEY, Please define body mapping for ${key}`);
    wire[BodyKeyMap[key as keyof typeof BodyKeyMap]] = typeof value === 'number' ? String(value) : value;
  }
  return wire;
}
