import CustomInspirationList, { type CustomInspirationListProps } from './CustomInspirationList';
import InspirationIdeas, { type InspirationIdeasProps } from './InspirationIdeas';
import InspirationList from './InspirationList';

interface Props extends CustomInspirationListProps, InspirationIdeasProps {
  /** Shows ideas by theme instead of the list. */
  home?: boolean;
  /** "custom-inspiration" for what editors have put together. */
  type?: string;
}

/** Ideas by theme, the inspirations of the shop, or those that editors have put together. */
export default function Inspiration({ home, type, ...props }: Props) {
  if (home) return <InspirationIdeas {...props} />;
  return type === 'custom-inspiration' ? (
    <CustomInspirationList {...props} />
  ) : (
    <InspirationList {...props} />
  );
}
