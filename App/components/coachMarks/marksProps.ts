export interface MarksProps {
  open: boolean;
  /**
   * Runs with the tap that ends the tutorial. The tutorial comes again when its end couldn't be
   * stored.
   */
  onFinish: () => void;
}
