const picture: {
  uri: string;
  width: number;
  height: number;
} = require('@/assets/images/rental1.png');
const FRAME_MS = 100;

/** Says that the browser has no camera, or may not use it. The last is Safari's word for none. */
const isMissing = (error: unknown) =>
  ['NotFoundError', 'NotAllowedError', 'OverconstrainedError'].includes((error as Error).name);

// In place of a missing camera the page sees a drawn picture. One that fails otherwise, as when
// another app holds it, fails for the app too. A page without https has no cameras to ask for.
const cameras: MediaDevices | undefined = navigator.mediaDevices;
if (cameras) {
  const browsersOwn = cameras.getUserMedia.bind(cameras);
  cameras.getUserMedia = async wishes => {
    try {
      return await browsersOwn(wishes);
    } catch (error) {
      if (isMissing(error)) return filmPicture();
      throw error;
    }
  };
}

async function filmPicture() {
  const { uri, width, height } = picture;
  const drawing = new Image(width, height);
  drawing.src = uri;
  await drawing.decode();

  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const film = canvas.captureStream();
  // A film has a new picture only when something is drawn.
  const timer = setInterval(() => {
    if (film.active) canvas.getContext('2d')?.drawImage(drawing, 0, 0);
    else clearInterval(timer);
  }, FRAME_MS);
  return film;
}
