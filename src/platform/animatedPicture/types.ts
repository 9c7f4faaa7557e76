export interface AnimatedPictureProps {
  /** An animated webp file; it tells itself how often it plays. */
  source: number;
  /** Width and height. */
  size: number;
}
