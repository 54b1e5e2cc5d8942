import React from 'react';

// For each module with `import * as React`, Babel copies all exports of React, unless React is marked as
// an ES module. In the navigation's many modules, that took an eighth of the app's start.
Object.assign(React, { __esModule: true, default: React });
