import { jobProgress } from './jobSteps';

const DAY = '5 Maret 2021';
const [START, END] = [`${DAY}, 08:30`, `${DAY}, 11:40`];

/** Each step as "label (time)", the current one marked, with "!" where it is an error. */
function progressOf(isDelivery: boolean, code: string | undefined, receiver = '') {
  const { steps, current, isError } = jobProgress(isDelivery, {
    notrans: 'DO1',
    items: [],
    arr_receiver_name: receiver,
    [isDelivery ? 'dlv_status' : 'ins_status']: code,
    [isDelivery ? 'dlv_date' : 'ins_date']: '2021-03-05',
    [isDelivery ? 'dlv_starttime' : 'ins_starttime']: '2021-03-05 08:30:00',
    [isDelivery ? 'dlv_endtime' : 'ins_endtime']: '2021-03-05 11:40:00',
  });
  const texts = steps.map(
    (step, index) =>
      `${index === current ? '> ' : ''}${step.label}${step.isError ? '!' : ''}${step.time ? ` (${step.time})` : ''}`,
  );
  return isError ? ['!', ...texts] : texts;
}

const way = `Dalam Perjalanan (${START})`;

test.each([
  ['0', [`> Menunggu (${DAY})`, 'Siap Kirim', 'Dalam Perjalanan', 'Terkirim']],
  ['2', ['Menunggu', `Siap Kirim (${DAY})`, `> ${way}`, 'Terkirim']],
  ['3', ['Menunggu', `Siap Kirim (${DAY})`, way, `> Terkirim (diterima oleh: Joko) (${END})`]],
  ['4', ['!', 'Menunggu', 'Siap Kirim', way, `> Dibatalkan! (${DAY})`]],
  ['5', ['Menunggu', 'Siap Kirim', way, `> Ditunda (${DAY})`]],
  ['99', ['!', '> Dikirimkan oleh Ekspedisi!']],
  [undefined, ['> Menunggu', 'Siap Kirim', 'Dalam Perjalanan', 'Terkirim']],
])('a delivery with the status %s', (code, steps) => {
  expect(progressOf(true, code, 'Joko')).toEqual(steps);
});

test.each([
  ['1', ['Menunggu', `> Siap Berangkat (${DAY})`, 'Dalam Perjalanan', 'Terpasang']],
  ['3', ['Menunggu', `Siap Berangkat (${DAY})`, way, `> Terpasang (${END})`]],
  ['4', ['!', 'Menunggu', 'Siap Berangkat', way, `> Dibatalkan! (${DAY})`]],
  ['5', ['Menunggu', 'Siap Berangkat', way, `> Ditunda (${DAY})`]],
  ['6', ['Menunggu', 'Siap Berangkat', way, `> Terpasang - Belum Lengkap (${DAY})`]],
])('an installation with the status %s', (code, steps) => {
  expect(progressOf(false, code)).toEqual(steps);
});
