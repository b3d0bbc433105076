import './platform/intl';
import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { App } from './host/shell/App';
import { appInfo } from './host/shell/appInfo';
import { registerRoot } from './platform/roots';

// What the app prints on a customer's device is nobody's business; developers keep their error console.
if (!__DEV__) console.error = () => {};

AppRegistry.registerComponent(appInfo.name, () => App);
registerRootComponent(App); // the name that the generated phone projects and the web page start
registerRoot('raradavad', () => import('./deals/shell/SdkRoot'));
