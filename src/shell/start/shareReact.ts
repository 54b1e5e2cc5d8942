import React from 'react';

// Many modules of the navigation ask for React as a whole. Unless React says that it needs no
// conversion, each of them copies it first, export by export: an eighth of the start.
Object.assign(React, { __esModule: true, default: React });
