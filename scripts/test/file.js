module.exports = 'a file';
