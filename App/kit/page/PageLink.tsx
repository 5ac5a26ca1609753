import { useContext } from 'react';
import { Pressable, type PressableProps } from 'react-native';
import { ScreenReaderPlacesContext } from './screenReaderStart';

/** Opens the page of one entry in a list. Screen readers return to this entry afterwards. */
export default function PageLink({ onPress, ...props }: PressableProps) {
  const { leaveFrom } = useContext(ScreenReaderPlacesContext);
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
