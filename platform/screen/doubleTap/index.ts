export {}; // only a browser gives the second tap to whatever stands there by then
