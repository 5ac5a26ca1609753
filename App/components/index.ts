/** The shared parts that screens take by name from one place. */
export { default as HeaderComponent } from './header/HeaderComponent';
export { default as Loading } from './Loading';
export { default as Lottie } from './Lottie';
export { default as EasyModal } from './modal/EasyModal';
export { default as PopUpFeedBack } from './PopUpFeedBack';
export { default as Snackbar } from './Snackbar';
