import { useContext } from 'react';
import { Pressable, type PressableProps } from 'react-native';
import { PagePlaces } from './pageStart';

/** Opens the page of one thing among many. Who listens is led back to it, not to the first of them. */
export default function PageLink({ onPress, ...props }: PressableProps) {
  const { leaveFrom } = useContext(PagePlaces);
  return (
    <Pressable
      role="link"
      {...props}
      onPress={(event) => {
        const { currentTarget } = event;
        if (typeof currentTarget !== 'number') leaveFrom?.(currentTarget);
        onPress?.(event);
      }}
    />
  );
}
