export default function MattressGuide() {
  return null;
}
