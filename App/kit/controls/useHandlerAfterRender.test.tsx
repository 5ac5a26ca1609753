import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import Button from './Button';
import TextField from './TextField';

const send = jest.fn();

function Form() {
  const [phone, setPhone] = useState('');
  const onSend = () => send(phone);
  return (
    <>
      <TextField
        label="No Telepon"
        value={phone}
        onChangeText={setPhone}
        onSubmitEditing={onSend}
      />
      <Button title="Simpan" onPress={onSend} />
    </>
  );
}

test.each([
  ['taps on its button', () => fireEvent.press(screen.getByRole('button'))],
  [
    'presses of the key that sends',
    () => fireEvent(screen.getByLabelText('No Telepon'), 'submitEditing'),
  ],
])(
  'a form is sent once, and complete, when a slow phone reports its last letter together with two %s',
  (_, finish) => {
    render(<Form />);
    const type = (text: string) => fireEvent.changeText(screen.getByLabelText('No Telepon'), text);
    type('08120000000');
    act(() => {
      type('081200000001');
      finish();
      finish();
    });
    expect(send.mock.calls).toEqual([['081200000001']]);
    finish();
    expect(send).toHaveBeenCalledTimes(2);
    send.mockClear();
  },
);
