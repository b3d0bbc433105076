let isPending = false;

/**
 * A city was chosen or is being found. Once it is known the screens are built anew, and a start by a link to another
 * city would open the city selection again: whoever has just chosen wants to go on.
 */
export const pendingChoice = {
  begin: () => {
    isPending = true;
  },
  /** Also whenever the screens open at another place. */
  end: () => {
    isPending = false;
  },
  isOn: () => isPending,
};
