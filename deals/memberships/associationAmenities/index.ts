import { createAmenities } from '../../common/amenities/createAmenities';

/** What the cards bring. */
export const useAssociationAmenities = createAmenities({
  name: 'AssociationAmenities',
  url: 'mklasjnkjsandnkajsdujasndlasndlasndjansz',
  idKey: 'associationId',
});
