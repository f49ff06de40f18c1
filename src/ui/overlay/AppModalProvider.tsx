// Overlays need no provider: this stands only until App.tsx no longer mounts one.
export { Fragment as AppModalProvider } from 'react';
