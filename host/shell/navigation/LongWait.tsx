import { useEffect, useState } from 'react';
import { Loader } from '../../kit/Loader';

/** Nothing at first: most waits are too short to be told. */
export function LongWait() {
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(setIsLong, 400, true);
    return () => clearTimeout(timer);
  }, []);
  return isLong && <Loader />;
}
