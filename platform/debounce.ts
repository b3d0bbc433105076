/**
 * Of several calls in quick succession only the last one's work is done, once no other has come for `pause`
 * milliseconds.
 */
export function debounce(pause: number): (work: () => void) => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  return (work) => {
    clearTimeout(timer);
    timer = setTimeout(work, pause);
  };
}
