export const ink = {
  navy: '#182F59',
  teal: '#00B7BD',
  coral: '#F57E75',
  white: '#FFFFFF',
  sky: '#DDF4F5',
  sun: '#FFD166',
  farHill: '#9FDCD6',
  nearHill: '#4FBFB4',
  meadow: '#2E9E95',
};
