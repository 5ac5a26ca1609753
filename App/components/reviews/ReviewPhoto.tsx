import { useState } from 'react';
import { ImageReviewContainer } from '@/components/styled';
import Picture from '@/kit/picture/Picture';

interface Props {
  photo: string;
  label: string;
  onPress: () => void;
}

const SIZE = 100;

/** A small photo. A tap opens it large, unless it failed to load. */
export default function ReviewPhoto({ photo, label, onPress }: Props) {
  const [isMissing, setIsMissing] = useState(false);
  return (
    <ImageReviewContainer
      aria-label={label}
      disabled={isMissing}
      onPress={onPress}
      style={{ width: SIZE, height: SIZE }}
    >
      <Picture path={photo} width={SIZE} height={SIZE} fit="cover" onMissing={setIsMissing} />
    </ImageReviewContainer>
  );
}
