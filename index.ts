import './platform/intl';
import './platform/screen/mouse';
import './platform/screen/doubleTap';
import './platform/idle';
import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { appInfo } from './host/shell/appInfo';
import { Root } from './host/shell/Root';
import { shareLateCode } from './platform/lateCode';
import { registerRoot } from './platform/roots';
import { linkedRoot } from './platform/roots/rootLinks';
import { holdSplash } from './platform/splash';

// What the app prints on a customer's device is nobody's business; developers keep their error console.
if (!__DEV__) console.error = () => {};

holdSplash();
shareLateCode();
AppRegistry.registerComponent(appInfo.name, () => Root);
registerRootComponent(linkedRoot() ?? Root); // the name that the generated phone projects and the web page start
registerRoot('raradavad', async () => ({ default: (await import('./deals/roots')).SdkRoot }));
registerRoot('carFinance', async () => ({ default: (await import('./deals/roots')).CarFinanceRoot }));
registerRoot('locator', async () => ({ default: (await import('./deals/roots')).LocatorRoot }));
