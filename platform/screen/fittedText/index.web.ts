import { useLayoutEffect, useRef } from 'react';
import type { TextProps } from 'react-native';

const LEAST_SCALE = 0.7;

/** How wide the text would be. The element itself tells whole numbers only, so that half a point would cut it. */
function widthOf(element: HTMLElement): number {
  const range = document.createRange();
  range.selectNodeContents(element);
  return range.getBoundingClientRect().width;
}

/** Properties of a text that stays on one line and shrinks, within reason, before it is cut. */
export function useFittedText(): TextProps {
  const ref = useRef<HTMLElement>(null);
  const size = useRef({ own: '', fitted: '' });

  const fit = useRef(() => {
    const element = ref.current;
    if (!element?.clientWidth) return;
    const { style } = element;
    if (style.fontSize !== size.current.fitted) size.current.own = style.fontSize;
    style.fontSize = size.current.own;
    const room = element.getBoundingClientRect().width;
    const wanted = widthOf(element);
    if (wanted > room) {
      const scale = (room - 1) / wanted;
      const full = Number.parseFloat(getComputedStyle(element).fontSize);
      style.fontSize = `${Math.floor(full * Math.max(scale, LEAST_SCALE) * 10) / 10}px`;
    }
    size.current.fitted = style.fontSize;
  }).current;

  useLayoutEffect(fit); // any render may bring another text
  useLayoutEffect(() => {
    const room = ref.current?.parentElement;
    const observer = new ResizeObserver(fit);
    if (room) observer.observe(room);
    document.fonts?.addEventListener('loadingdone', fit);
    return () => {
      observer.disconnect();
      document.fonts?.removeEventListener('loadingdone', fit);
    };
  }, [fit]);

  return { numberOfLines: 1, ref } as TextProps;
}
