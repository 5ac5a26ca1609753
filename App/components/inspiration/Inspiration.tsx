import CustomInspirationList, { type CustomInspirationListProps } from './CustomInspirationList';
import InspirationIdeas, { type InspirationIdeasProps } from './InspirationIdeas';
import InspirationList from './InspirationList';

interface Props extends CustomInspirationListProps, InspirationIdeasProps {
  /** Ideas by theme in place of the list. */
  home?: boolean;
  /** "custom-inspiration" for what editors have put together. */
  type?: string;
}

/** The inspirations of a page, in the form that suits it. */
export default function Inspiration({ home, type, ...props }: Props) {
  if (home) return <InspirationIdeas {...props} />;
  return type === 'custom-inspiration' ? (
    <CustomInspirationList {...props} />
  ) : (
    <InspirationList {...props} />
  );
}
