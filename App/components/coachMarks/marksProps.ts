export interface MarksProps {
  open: boolean;
  /** Runs with the tap that ends the tutorial. */
  onFinish: () => void;
}
