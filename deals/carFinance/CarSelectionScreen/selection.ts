/**
 * Holds the choice of brand, model and variant as a reducer's state, in which a field stays
 * undefined until its level is chosen.
 */
export type Selection = { brandId?: number; modelId?: number; variantId?: number; price?: number };

type Choice =
  | { type: 'SELECT_BRAND'; id: number }
  | { type: 'SELECT_MODEL'; id: number }
  | { type: 'SELECT_VARIANT'; id: number; price?: number };

/** Another choice on one level takes back the choices on the levels below it. */
export function select(selection: Selection, choice: Choice): Selection {
  const { brandId, modelId, variantId } = selection;
  switch (choice.type) {
    case 'SELECT_BRAND':
      // Choosing the same brand again hands back the same object, so model, variant and price
      // stay.
      return choice.id === brandId ? selection : { brandId: choice.id };
    case 'SELECT_MODEL':
      return choice.id === modelId ? selection : { brandId, modelId: choice.id };
    case 'SELECT_VARIANT':
      return choice.id === variantId ? selection : { brandId, modelId, variantId: choice.id, price: choice.price };
  }
}
