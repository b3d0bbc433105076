import { WhenMeasured } from '../../platform/screen/WhenMeasured';

/** What the system starts. The app's own code runs with the first display, when styles can take the window's measures. */
export const Root = () => (
  <WhenMeasured>
    {() => {
      const { App } = require('./App') as typeof import('./App');
      return <App />;
    }}
  </WhenMeasured>
);
