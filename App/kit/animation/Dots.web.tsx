import { colors } from '@/theme';

/** The animations are timed in frames, at 29.97 a second. */
const seconds = (frames: number) => `${frames / 29.97}s`;
const times = (frames: number[], length: number) => frames.map((frame) => frame / length).join(';');

const fill = { width: '100%', height: '100%', display: 'block' };

/** Three dots that jump one after the other and rest. */
export function BouncingDots() {
  return (
    <svg viewBox="0 0 500 500" style={fill} aria-hidden>
      {[138, 250, 362.25].map((x, index) => {
        const start = index * 4;
        return (
          <circle key={x} cx={x} cy={248} r={32.85} fill={colors.secondary}>
            <animate
              attributeName="cy"
              dur={seconds(50)}
              repeatCount="indefinite"
              calcMode="spline"
              values="248;248;188;248;248"
              keyTimes={times([0, start, start + 9, start + 18, 50], 50)}
              keySplines={Array(4).fill('.4 0 .6 1').join(';')}
            />
          </circle>
        );
      })}
    </svg>
  );
}

/** Dots that flow to the right, largest in the middle. */
export function DotStream({ color }: { color: string }) {
  return (
    <svg viewBox="0 0 300 169" style={fill} aria-hidden>
      {[0, 18, 36, 54].map((start) => {
        const timing = { dur: seconds(72), begin: `-${seconds(start)}`, repeatCount: 'indefinite' };
        return (
          <circle key={start} cx={34} cy={84} r={0} fill={color}>
            <animate
              {...timing}
              attributeName="cx"
              values="34;266;266"
              keyTimes={times([0, 60, 72], 72)}
            />
            <animate
              {...timing}
              attributeName="r"
              values="0;32.75;0;0"
              keyTimes={times([0, 30, 60, 72], 72)}
            />
          </circle>
        );
      })}
    </svg>
  );
}
