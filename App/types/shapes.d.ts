/** Made by scripts/lib/shapes.js when the app is bundled or tested. */
declare module '@/types/shapes.json' {
  const shapes: Record<'answers' | 'kept' | 'records', object>;
  export default shapes;
}
