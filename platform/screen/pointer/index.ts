/** Whether pictures are turned with a mouse, which can't swipe. */
export const hasMouse = (): boolean => false;
