let isPending = false;

/**
 * Remembers that the customer has chosen a city, or lets the device find it. The screens are then built anew. After a
 * start by a link to another city they would begin at the city selection, which goes on by itself when it finds this.
 */
export const pendingChoice = {
  begin: () => {
    isPending = true;
  },
  /** Also called when the screens begin anywhere but at the city selection. */
  end: () => {
    isPending = false;
  },
  isOn: () => isPending,
};
