/** The colours of `CorvalineButton` and the emoji keyboard. */
export const colorPalette = {
  primary: '#1FB6FF',
  white: '#FFFFFF',
  transparent: '#00000000',
  buttonGray: '#8D929F',
  buttonRed: '#FF4949',
  disabledInput: '#D3D5D8',
  input: '#F3F5F8',
};
