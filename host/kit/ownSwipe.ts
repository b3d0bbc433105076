import { createContext, useContext, useState } from 'react';

const OwnSwipeContext = createContext((_isOwn: boolean) => {});

/** For pages that are turned by swiping, with strips in them that are swiped too. */
export function useTurningPages() {
  const [isStrip, setIsStrip] = useState(false);
  const onTouch = () => {
    setIsStrip(false);
    return false;
  };
  return {
    /** False from the first touch of a strip to the next touch elsewhere. */
    canTurn: !isStrip,
    /** For the view around the pages' content. */
    page: { onStartShouldSetResponderCapture: onTouch },
    Strips: OwnSwipeContext,
    hold: setIsStrip,
  };
}

/** For the view around a strip. It is asked about a touch after the page that it is in. */
export function useOwnSwipe() {
  const hold = useContext(OwnSwipeContext);
  return {
    onStartShouldSetResponderCapture: () => {
      hold(true);
      return false;
    },
  };
}
