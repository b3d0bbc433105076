import type { Page } from 'playwright-core';
import { renderSVG } from 'uqr';

/** A camera that films a sheet of paper with a code on it, or without one. */
export async function filmPaper(page: Page): Promise<(code?: string) => Promise<void>> {
  await page.addInitScript(() => {
    const sheet = Object.assign(document.createElement('canvas'), { width: 1280, height: 720 });
    const pen = sheet.getContext('2d') as CanvasRenderingContext2D;
    let paper: HTMLImageElement | undefined;
    const film = () => {
      pen.fillStyle = '#8a7a6a';
      pen.fillRect(0, 0, sheet.width, sheet.height);
      if (paper) pen.drawImage(paper, 500, 200, 300, 300);
    };
    setInterval(film, 50);
    navigator.mediaDevices.getUserMedia = async () => sheet.captureStream(20);
    Object.assign(window, {
      async layPaper(drawing: string) {
        const next = new Image();
        next.src = `data:image/svg+xml,${encodeURIComponent(drawing)}`;
        if (drawing) await next.decode();
        paper = drawing ? next : undefined;
        film();
      },
    });
  });
  return async (code) => {
    const drawing = code ? renderSVG(code) : '';
    await page.evaluate(async (svg) => {
      await (window as unknown as { layPaper(drawing: string): Promise<void> }).layPaper(svg);
      // The picture must have come through the camera, unless what it shows has already ended the scan.
      let frames = 0;
      while (frames < 3) {
        const video = document.querySelector('video');
        if (!video) return;
        const frame = new Promise<number>((next) => video.requestVideoFrameCallback(() => next(1)));
        const pause = new Promise<number>((next) => setTimeout(() => next(0), 500));
        frames += await Promise.race([frame, pause]);
      }
    }, drawing);
  };
}
