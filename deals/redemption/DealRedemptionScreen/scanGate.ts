import { record } from '../../../platform/read';

/** The branch's code in what a QR code says: JSON of the code itself, or of a record that holds it. */
export function readScan(scanned: string): unknown {
  try {
    const value: unknown = JSON.parse(scanned);
    const code = typeof value === 'object' ? record(value).code : value;
    return code || undefined;
  } catch {
    return;
  }
}

const OUT_OF_VIEW = 2000;
/** A code that the scanner sees so soon after it has opened was there all the time. */
const FIRST_LOOK = 1500;

/**
 * Lets one code through each time the scanner opens. A code that stays before the camera after it was refused must not
 * be sent again and again: it counts anew once it has been out of view for a while.
 */
export function createScanGate() {
  let isOpen = false;
  let last = { scanned: '', at: 0 };
  return {
    /** The scanner opens: from now on a code may pass. */
    open(now = Date.now()) {
      isOpen = true;
      last = { ...last, at: now - OUT_OF_VIEW + FIRST_LOOK };
    },
    /** The customer wants to scan once more, be it the same code. */
    forget() {
      last = { scanned: '', at: 0 };
    },
    close() {
      isOpen = false;
    },
    take(scanned: string, now = Date.now()): unknown {
      const isStillThere = scanned === last.scanned && now - last.at < OUT_OF_VIEW;
      if (scanned === last.scanned) last.at = now;
      const code = isOpen && !isStillThere ? readScan(scanned) : undefined;
      if (code === undefined) return;
      isOpen = false;
      last = { scanned, at: now };
      return code;
    },
  };
}

export type ScanGate = ReturnType<typeof createScanGate>;
