import { useEffect, useRef, useState } from 'react';
import { Platform } from 'react-native';

/** A sheet that is taken away while it is open never tells that it has gone. */
const LONGEST_MS = 1000;

type Turn = { begin: () => void };

/** The first has the screen, until it has gone. */
const turns: Turn[] = [];

function end(turn: Turn): void {
  const place = turns.indexOf(turn);
  if (place < 0) return;
  turns.splice(place, 1);
  if (place === 0) turns[0]?.begin();
}

/**
 * Lets modals follow one another. iOS refuses one that opens while another is there or still closing, and React Native
 * never tries again.
 */
export function useTurn(isWanted: boolean) {
  const [hasTurn, setHasTurn] = useState(Platform.OS !== 'ios');
  const closing = useRef<Turn>(undefined);
  useEffect(() => {
    if (!isWanted || Platform.OS !== 'ios') return;
    const turn = { begin: () => setHasTurn(true) };
    turns.push(turn);
    if (turns[0] === turn) turn.begin();
    return () => {
      setHasTurn(false);
      if (turns[0] !== turn) return end(turn);
      closing.current = turn;
      setTimeout(end, LONGEST_MS, turn);
    };
  }, [isWanted]);
  const onDismiss = () => {
    if (closing.current) end(closing.current);
  };
  return { visible: isWanted && hasTurn, onDismiss };
}
