import { createAmenities } from '../../common/amenities/createAmenities';

/** The benefits of the cards. */
export const useAssociationAmenities = createAmenities({
  name: 'AssociationAmenities',
  url: 'mklasjnkjsandnkajsdujasndlasndlasndjansz',
  idKey: 'associationId',
});
