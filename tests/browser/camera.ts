import type { Page } from '@playwright/test';
import { toQR } from 'toqr';

declare global {
  interface Window {
    /** The QR code in front of the camera, row by row: 1 for a dark module, 0 for a light one. */
    shownQrCode?: number[];
  }
}

/** Gives the page a camera, which films a white wall or the QR code of `showQrCode`. */
export async function giveCamera(page: Page) {
  await page.addInitScript(() => {
    const canvas = document.createElement('canvas');
    canvas.width = canvas.height = 400;
    const picture = canvas.getContext('2d');

    setInterval(() => {
      if (!picture) return;
      picture.fillStyle = 'white';
      picture.fillRect(0, 0, 400, 400);
      picture.fillStyle = 'black';
      const modules = window.shownQrCode ?? [];
      const side = Math.sqrt(modules.length);
      modules.forEach((isDark, index) => {
        if (isDark)
          picture.fillRect(50 + (index % side) * 8, 50 + Math.floor(index / side) * 8, 8, 8);
      });
    }, 50);
    navigator.mediaDevices.getUserMedia = async () => canvas.captureStream(20);
  });
}

/** Makes the camera fail from the next page on, as when another app uses it. */
export async function breakCamera(page: Page) {
  await page.addInitScript(() => {
    navigator.mediaDevices.getUserMedia = () => Promise.reject(new Error('Already in use'));
  });
}

export async function showQrCode(page: Page, text: string) {
  await page.evaluate(
    modules => {
      window.shownQrCode = modules;
    },
    Array.from(toQR(text)),
  );
}
