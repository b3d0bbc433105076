import { createContext, useContext, useState } from 'react';
import { Animated, type StyleProp, View, type ViewStyle } from 'react-native';
import { animate, useLoop } from '../../platform/animate';

/** True for what is drawn but not looked at yet, such as the pages beside the one in front: nothing moves there. */
export const StillContext = createContext(false);

/** A value that runs from 0 to 1 and back, a second each way, for as long as its user is displayed. */
export function useLoopingProgress(): Animated.Value {
  const [value] = useState(() => new Animated.Value(0));
  const isStill = useContext(StillContext);
  useLoop(() => Animated.sequence([animate(value, 1, 1000), animate(value, 0, 1000)]), isStill);
  return value;
}

type Props = {
  numberOfItems?: number;
  direction?: 'row' | 'column';
  /** Size, shape and colour of every block. */
  loaderStyle?: StyleProp<ViewStyle>;
};

/** Blocks in the shape of what is still loading; they brighten and dim one after the other. */
export function SkeletonLoader({ numberOfItems = 3, direction = 'row', loaderStyle }: Props) {
  const progress = useLoopingProgress();
  return (
    <View aria-hidden style={{ flexDirection: direction }}>
      {Array.from({ length: numberOfItems }, (_, index) => {
        const opacity = progress.interpolate({
          inputRange: [index / numberOfItems, (index + 1) / numberOfItems],
          outputRange: [0.5, 1],
          extrapolate: 'clamp',
        });
        // biome-ignore lint/suspicious/noArrayIndexKey: the blocks are all alike
        return <Animated.View key={index} style={[loaderStyle, { opacity }]} />;
      })}
    </View>
  );
}
