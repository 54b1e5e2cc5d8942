const picture: {
  uri: string;
  width: number;
  height: number;
} = require('@/assets/images/rental1.png');
const FRAME_MS = 100;

/** Safari reports a missing camera as "OverconstrainedError". */
const isCameraMissing = (error: unknown) =>
  ['NotFoundError', 'NotAllowedError', 'OverconstrainedError'].includes((error as Error).name);

// Shows a fixed picture if there is no camera, or if the page may not use it. Other errors, such as a
// camera in use by another app, still reach the caller. `mediaDevices` is undefined on pages without https.
const cameras: MediaDevices | undefined = navigator.mediaDevices;
if (cameras) {
  const getCameraStream = cameras.getUserMedia.bind(cameras);
  cameras.getUserMedia = async constraints => {
    try {
      return await getCameraStream(constraints);
    } catch (error) {
      if (isCameraMissing(error)) return streamPicture();
      throw error;
    }
  };
}

async function streamPicture() {
  const { uri, width, height } = picture;
  const image = new Image(width, height);
  image.src = uri;
  await image.decode();

  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const stream = canvas.captureStream();
  // A canvas stream gets a new frame only when something is drawn.
  const timer = setInterval(() => {
    if (stream.active) canvas.getContext('2d')?.drawImage(image, 0, 0);
    else clearInterval(timer);
  }, FRAME_MS);
  return stream;
}
