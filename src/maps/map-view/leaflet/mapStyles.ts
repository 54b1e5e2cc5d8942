/**
 * The parts of Leaflet 1.9's style sheet that the app needs, and the styles of its own markers. Importing
 * Leaflet's file would delay the app's start, even where no map is shown.
 */
export const mapStyles = `
.leaflet-container {
  overflow: hidden;
  font: 12px system-ui, sans-serif;
  -webkit-tap-highlight-color: transparent;
}
.leaflet-pane, .leaflet-tile, .leaflet-tile-container, .leaflet-layer, .leaflet-pane > svg,
.map-marker, .leaflet-zoom-box {
  position: absolute;
  left: 0;
  top: 0;
}
.leaflet-touch-drag { touch-action: pinch-zoom; }
.leaflet-touch-drag.leaflet-touch-zoom { touch-action: none; }
.leaflet-grab { cursor: grab; }
.leaflet-dragging .leaflet-grab { cursor: grabbing; }

.leaflet-pane { z-index: 400; }
.leaflet-tile-pane { z-index: 200; }
.leaflet-markers-pane { z-index: 600; }
.leaflet-popup-pane { z-index: 700; }
.leaflet-top, .leaflet-bottom { z-index: 1000; position: absolute; pointer-events: none; }
.leaflet-top { top: 0; }
.leaflet-bottom { bottom: 0; }
.leaflet-left { left: 0; }
.leaflet-right { right: 0; }

.leaflet-tile { visibility: hidden; pointer-events: none; user-select: none; }
.leaflet-tile-loaded { visibility: inherit; }
/* At fractional zoom levels there are fine gaps between tiles, unless they overlap. */
.leaflet-container img.leaflet-tile { width: 257px !important; height: 257px !important; }
.leaflet-pane > svg path { pointer-events: none; }
.leaflet-pane > svg path.leaflet-interactive { pointer-events: auto; cursor: pointer; }
.leaflet-zoom-animated { transform-origin: 0 0; }

.map-marker { width: max-content; user-select: none; }
.map-marker[role=button] { cursor: pointer; }
/* Hides the copy that react-native-web adds to each image for the context menu. It would slow moves down. */
.map-marker img { display: none; }
.map-marker-center { translate: -50% -50%; }
.map-marker-bottom { translate: -50% -100%; }
.map-rider {
  width: 16px;
  height: 16px;
  border: 3px solid #fff;
  border-radius: 50%;
  background: #1A73E8;
  box-shadow: 0 1px 4px #0006;
}

.leaflet-popup { position: absolute; text-align: center; margin-bottom: 20px; }
.leaflet-popup-content-wrapper { background: #fff; border-radius: 8px; padding: 8px 12px; }
.leaflet-control-scale-line {
  margin: 8px;
  padding: 1px 4px;
  border: 1px solid #777;
  border-top: 0;
  background: #fffc;
}
.leaflet-control-attribution { background: #fffc; padding: 0 4px; pointer-events: auto; }
`;
