import FieldButton from '@/kit/controls/FieldButton';
import LabeledField from '@/kit/controls/LabeledField';
import Icon from '@/kit/icon/Icon';
import Loading from '@/kit/loading/Loading';
import { colors, ErrorText } from '@/theme';

interface Props {
  label: string;
  isLoading: boolean;
  onRetry: () => void;
}

/** Takes the place of a field while its choices are loading or have failed to load. */
export default function FieldFallback({ label, isLoading, onRetry }: Props) {
  return (
    <LabeledField label={label} isSaid>
      <FieldButton disabled={isLoading} onPress={onRetry}>
        {isLoading ? (
          <Loading size="small" />
        ) : (
          <>
            <ErrorText style={{ flexShrink: 1 }}>Terjadi kesalahan. Mohon coba lagi</ErrorText>
            <Icon name="refresh" size={18} color={colors.error} />
          </>
        )}
      </FieldButton>
    </LabeledField>
  );
}
