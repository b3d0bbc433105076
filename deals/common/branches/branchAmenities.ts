import { createAmenities } from '../amenities/createAmenities';

/** What the branches have for their guests. */
export const useBranchAmenities = createAmenities({
  name: 'BranchAmenities',
  url: 'mbkroaajn2nnoascmmxioahjsnuoajaqouaeuams5',
  idKey: 'branchId',
});
