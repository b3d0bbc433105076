export {}; // a phone's customers have no mouse
