// A phone without a screen: everything below the app's JavaScript, imitated as far as the walks need it.
import './faults';
import './engine';
import './views';
import './reactNative';
import './expo';
