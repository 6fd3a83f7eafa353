/** An entering or exiting animation in the browser, with the same methods as the presets of react-native-reanimated. */
export class Preset {
  constructor(
    private readonly frames: Keyframe[],
    private readonly options: KeyframeAnimationOptions = { duration: 300 },
    private readonly isAlways = false,
  ) {}

  duration(duration: number) {
    return new Preset(this.frames, { ...this.options, duration }, this.isAlways);
  }

  /** "never" plays the animation even if the user has asked the system for less motion. */
  reduceMotion(when: string) {
    return new Preset(this.frames, this.options, when === 'never');
  }

  play(element: HTMLElement) {
    if (!this.isAlways && matchMedia('(prefers-reduced-motion: reduce)').matches) return;
    return element.animate?.(this.frames, { easing: 'ease-in-out', fill: 'both', ...this.options });
  }

  /** Call this before the element is removed. A copy takes its place until the animation has ended. */
  playOut(element: HTMLElement) {
    const copy = element.cloneNode(true) as HTMLElement;
    const motion = this.play(copy);
    if (!motion) return;
    const { offsetLeft: left, offsetTop: top, offsetWidth: width, offsetHeight: height } = element;
    copy.style.cssText += `;position:absolute;margin:0;left:${left}px;top:${top}px;width:${width}px;height:${height}px`;
    copy.inert = true;
    element.before(copy);
    motion.onfinish = () => copy.remove();
  }
}
