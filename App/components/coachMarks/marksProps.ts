export interface MarksProps {
  open: boolean;
  /** Runs with the tap that ends the tutorial; it may come again when the end couldn't be kept. */
  onFinish: () => void;
}
